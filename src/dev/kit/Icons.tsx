/*
 * Shows two icon tables side by side in one gallery, a Case for each table and a cell for each
 * entry, with the glyph above its key.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { SvgPath as SecondPath } from '#/components/icons/secondIconSet';
import { Case } from './Case';

export const Icons = observer(function Icons() {
  const color = Theme.defaultTextColor;
  // The object's keys serve as Case titles and React keys, so they must differ. SvgIcon from
  // iconSet draws the glyphs of both tables.
  return Object.entries({ iconSet: SvgPath, secondIconSet: SecondPath }).map(([set, table]) => (
    <Case key={set} name={set}>
      {Object.entries(table).map(([name, glyph]) => (
        <View key={name} style={styles.icon}>
          <SvgIcon name={glyph} size={28} color={color} />
          <Text style={[styles.name, { color }]} numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </Case>
  ));
});

const styles = StyleSheet.create({
  icon: { width: 56, alignItems: 'center', gap: 4 },
  name: { fontSize: 8 },
});
