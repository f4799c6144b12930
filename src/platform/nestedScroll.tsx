import type { ScrollViewProps } from 'react-native';

/** `renderScrollComponent` of a list within another list. Phones need none. */
export const nestedScroll: ((props: ScrollViewProps) => React.ReactElement<ScrollViewProps>) | undefined =
  undefined;
