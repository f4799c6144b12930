/*
 * Lists two icon tables one below the other and draws each entry with its name as a caption, in
 * the theme's text colour.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { SvgIcon, SvgPath } from './iconSet';
import { SvgPath as SecondPath } from './secondIconSet';

/** Every icon of both sets, with its name. */
export const IconsPreview = observer(function IconsPreview() {
  const color = Theme.defaultTextColor;
  // `SvgIcon` takes the path data as `name`; the table's key is the caption. A name may occur in
  // both sets, as keys need to differ just within one parent.
  return Object.entries({ iconSet: SvgPath, secondIconSet: SecondPath }).map(([set, table]) => (
    <View key={set} style={styles.set}>
      {Object.entries(table).map(([name, glyph]) => (
        <View key={name} style={styles.icon}>
          <SvgIcon name={glyph} color={color} />
          <Text style={[styles.name, { color }]} numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  ));
});

const styles = StyleSheet.create({
  set: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginBottom: 24 },
  icon: { width: 56, alignItems: 'center', gap: 4 },
  name: { fontSize: 8 },
});
