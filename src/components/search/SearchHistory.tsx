/*
 * Shows past search words through `Words`, with an icon in the title row that calls `remove`. Both
 * the list and its removal belong to the caller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Words } from './Words';

type Props = { data: string[]; remove: () => void; search: (word: string) => void };

export const SearchHistory = observer(function SearchHistory({ data, remove, search }: Props) {
  return (
    <Words
      title="搜索历史"
      words={data}
      search={search}
      action={
        <TouchFeedback style={styles.remove} onPress={remove} accessibilityLabel="清空搜索历史">
          <SvgIcon name={SvgPath.eliminate} size={pixel(16)} color={Theme.textColor} />
        </TouchFeedback>
      }
    />
  );
});

/**
 * The padding makes the touch area 36 wide around an icon of 16. The negative margin takes back
 * the 10 on the right, so the icon still lines up with the section's edge.
 */
const styles = StyleSheet.create({ remove: { padding: pixel(10), marginRight: -pixel(10) } });
