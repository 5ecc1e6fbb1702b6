import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// The least that the framework can show: the yardstick for the time that our start takes.
registerRootComponent(() => <Text>Hello</Text>);
