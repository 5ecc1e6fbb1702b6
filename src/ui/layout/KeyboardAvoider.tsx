import { KeyboardAvoidingView, type ViewProps } from 'react-native';

/** A view that ends above the keyboard. Android needs it too, because the app is drawn edge to edge there. */
export const KeyboardAvoider = (props: ViewProps) => <KeyboardAvoidingView behavior="padding" {...props} />;
