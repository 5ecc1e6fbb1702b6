import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CustomText } from './CustomText';

test.each([
  ['is raised to what everybody can read', { style: { fontSize: 8 } }, 11],
  ['stays where there is no room for more', { style: { fontSize: 8 }, isTiny: true }, 8],
  ['is that of the text around it when a nested text has none', { style: { fontSize: undefined } }, undefined],
])('a size %s', (_, props, size) => {
  render(
    <CustomText style={{ fontSize: 20 }}>
      <CustomText {...props}>part</CustomText>
    </CustomText>,
  );
  expect(StyleSheet.flatten(screen.getByText('part').props.style).fontSize).toBe(size);
});
