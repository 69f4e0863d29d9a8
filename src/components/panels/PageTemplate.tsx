import { Container, type ContainerProps } from './Container';

/** A `Container` as high as the page. */
export function PageTemplate({ style, children }: ContainerProps) {
  return <Container style={[{ flex: 1 }, style]}>{children}</Container>;
}
