import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { MvText } from '#/components/base/MvText';
import { useLayer } from '#/overlay/useLayer';

const packaged = {
  wechat: require('./ic_wechat.png'),
  wechatMoments: require('./ic_wechat_moment.png'),
  weibo: require('./ic_weibo.png'),
  qq: require('./ic_qq.png'),
  link: require('./ic_share_link.png'),
  poster: require('./ic_picture.png'),
};

/** A choice of the sheet. Its `icon` names a packaged picture or is a picture itself. */
export type ShareOption<Key extends string = keyof typeof packaged> = {
  name: string;
  icon: Key | ImageSourcePropType;
};

export type SheetHandle = { showModal(): void; hideModal(): void };

export type ShareSheetProps<Key extends string = keyof typeof packaged> = {
  ref?: Ref<SheetHandle>;
  /** One row of choices, or a list of rows that scroll sideways. */
  options: (ShareOption<Key> | ShareOption<Key>[])[];
  /** Gets the choice. The sheet stays open until `hideModal`. */
  select: (option: ShareOption<Key>) => void;
  /** Called whenever the sheet closes. */
  cancel?: () => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  IconStyle?: StyleProp<ViewStyle & ImageStyle>;
};

type Pictures<Key extends string> = { pictures: Record<Key, ImageSourcePropType> };

/** The sheet of share targets and what else can be done with a thing. */
export const ShareSheet = (props: ShareSheetProps) => <PictureSheet {...props} pictures={packaged} />;

export const PictureSheet = observer(function PictureSheet<Key extends string>(
  props: ShareSheetProps<Key> & Pictures<Key>,
) {
  const { ref, options, select, cancel, title, titleStyle, modalStyle, optionStyle, IconStyle, pictures } =
    props;
  const rows = options.some(Array.isArray);
  const ink = { color: Theme.defaultTextColor };

  const cell = (option: ShareOption<Key>) => (
    <TouchableOpacity
      key={option.name}
      style={[styles.cell, optionStyle]}
      onPress={() => select(option)}
      accessibilityRole="button"
      accessibilityLabel={option.name}
    >
      <View style={[styles.icon, IconStyle]}>
        <Image
          source={typeof option.icon === 'string' ? pictures[option.icon] : option.icon}
          style={[styles.icon, IconStyle]}
        />
      </View>
      <MvText style={[styles.name, ink]}>{option.name}</MvText>
    </TouchableOpacity>
  );

  const layer = useLayer(
    (close) => (
      <View style={[styles.sheet, modalStyle]}>
        <View
          style={[
            styles.content,
            { paddingBottom: Device.bottomInset, backgroundColor: Theme.backgroundColor },
          ]}
        >
          {title && <MvText style={[styles.title, ink, titleStyle]}>{title}</MvText>}
          <View style={[styles.options, !rows && styles.row]}>
            {options.map((entry) =>
              Array.isArray(entry) ? (
                <ScrollView
                  key={entry.map(({ name }) => name).join()}
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  contentContainerStyle={styles.scrolled}
                >
                  {entry.map(cell)}
                </ScrollView>
              ) : (
                cell(entry)
              ),
            )}
          </View>
          <TouchableOpacity
            style={[styles.cancel, { borderColor: Theme.lightBorder }]}
            onPress={close}
            accessibilityRole="button"
          >
            <MvText style={[styles.cancelText, ink]}>取消</MvText>
          </TouchableOpacity>
        </View>
      </View>
    ),
    { kind: 'pull', backdrop: 'rgba(0,0,0,0.3)', onClose: cancel },
  );
  useImperativeHandle(ref, () => ({ showModal: layer.show, hideModal: layer.hide }));
  return null;
});

const styles = StyleSheet.create({
  sheet: { pointerEvents: 'box-none' },
  content: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { paddingTop: 20, paddingBottom: 5, fontSize: 15, textAlign: 'center' },
  options: { paddingVertical: 10 },
  row: { flexDirection: 'row' },
  scrolled: { alignItems: 'center', paddingVertical: 10 },
  cell: { width: Device.width / 4, alignItems: 'center', paddingVertical: 5 },
  icon: { width: 46, height: 46 },
  name: { marginTop: 10, fontSize: 13 },
  cancel: { alignItems: 'center', marginTop: 10, paddingVertical: 15, borderTopWidth: 5 },
  cancelText: { fontSize: 15 },
});
