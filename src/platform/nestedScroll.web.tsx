import type { RefCallback } from 'react';
import { type ScrollViewProps, View, type ViewProps } from 'react-native';

/**
 * A browser's list looks for a node that scrolls. A list within another list has none, and would go on
 * looking for ever, also when it has long gone.
 */
const Nested = ({ ref, ...props }: ViewProps & { ref?: RefCallback<View> }) => (
  <View
    {...props}
    ref={(view) => {
      if (view) Object.assign(view, { getScrollableNode: () => view });
      ref?.(view);
    }}
  />
);

export const nestedScroll: ((props: ScrollViewProps) => React.ReactElement<ScrollViewProps>) | undefined = (
  props,
) => <Nested {...props} />;
