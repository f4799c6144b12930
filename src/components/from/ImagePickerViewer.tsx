/*
 * Lets the user pick pictures, preview them and remove them again. The list of data addresses
 * lives in this component. Picking and removing both end in change, which stores the new list and
 * hands the same list to onResponse, while the parent's one way to alter it is the ref's
 * removeAllPicture. The add tile disappears once the row is full.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { dataAddress, imagePicker, type Picked } from '#/services/pickers';

/**
 * What a parent can do through the ref. It empties the row and can't put pictures in.
 */
export type ImagePickerHandle = { removeAllPicture(): void };

type Props = {
  /** Gets all pictures as data addresses after each change by the user. */
  onResponse?: (pictures: string[]) => void;
  maximum?: number;
  /** What to say when more were picked. */
  tooMany?: string;
  /** Off: the row holds one picture. */
  multiple?: boolean;
  /** Off: the row wraps. */
  horizontal?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  pickerStyle?: StyleProp<ViewStyle>;
  /** The content of the add tile. */
  PickerView?: ReactNode;
  ref?: Ref<ImagePickerHandle>;
};

/** A row of picked pictures that ends in a tile to add more. */
export const ImagePickerViewer = observer(function ImagePickerViewer(props: Props) {
  const { onResponse, maximum = 9, multiple = true, horizontal = true, pickerStyle, ref } = props;
  const { tooMany = `最多上传${maximum}张图片` } = props;
  const { PickerView = <SvgIcon name={SvgPath.add} size={pixel(30)} color="#696482" /> } = props;
  const [pictures, setPictures] = useState<string[]>([]);
  // Clears the state directly and not through change, so onResponse isn't called; a parent that
  // keeps its own copy has to empty that itself.
  useImperativeHandle(ref, () => ({ removeAllPicture: () => setPictures([]) }), []);

  // Passes next on explicitly because the pictures variable still holds the old list until the
  // next render.
  const change = (next: string[]) => {
    setPictures(next);
    onResponse?.(next);
  };
  // Adds new pictures after the present ones and cuts from the end. With 7 present, 4 picked and a
  // maximum of 9, all has 11 entries: the message shows and the first 9 stay, so the last 2 picked
  // are dropped.
  const saveImages = (picked: Picked[]) => {
    const all = [...pictures, ...picked.map(dataAddress)];
    if (all.length > maximum) Toast.show({ content: tooMany });
    change(all.slice(0, maximum));
  };
  // The callback may get one picture or an array; wrapping and flattening turns both into an
  // array. The base64 content is requested because the pictures are kept and handed on as data
  // addresses.
  const openImagePicker = () =>
    imagePicker((picked: Picked | Picked[]) => saveImages([picked].flat()), {
      multiple,
      includeBase64: true,
    });

  // Pictures and the add tile share this style, so pickerStyle changes both.
  const tile = [styles.tile, { backgroundColor: Theme.borderColor }, pickerStyle];
  const tiles = (
    <>
      {pictures.map((url, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may be picked twice
        <View key={`${i}${url.length}`} style={tile}>
          <TouchFeedback
            style={StyleSheet.absoluteFill}
            onPress={() => ImagePreview.show({ imageUrls: [{ url }] })}
            accessibilityLabel={`图片${i + 1}`}
          >
            <MvImage source={{ uri: url }} style={StyleSheet.absoluteFill} onPaper />
          </TouchFeedback>
          <TouchFeedback
            style={styles.remove}
            onPress={() => change(pictures.filter((_, at) => at !== i))}
            accessibilityLabel="删除"
          >
            <View style={styles.cross}>
              <SvgIcon name={SvgPath.close} size={pixel(10)} color="#fff" />
            </View>
          </TouchFeedback>
        </View>
      ))}
      {pictures.length < (multiple ? maximum : 1) && (
        <TouchFeedback style={tile} onPress={openImagePicker} accessibilityLabel="添加图片">
          {PickerView}
        </TouchFeedback>
      )}
    </>
  );
  // Wrapping needs a plain View, since a horizontal scroller would keep the tiles on one line.
  if (!horizontal) return <View style={[styles.wrap, props.style]}>{tiles}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
    >
      {tiles}
    </ScrollView>
  );
});

/**
 * The remove button covers the tile's top right corner and comes after the preview button, so a
 * tap there removes the picture rather than opening it.
 */
const styles = StyleSheet.create({
  row: { paddingRight: pixel(15) },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: pixel(68),
    height: pixel(68),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginRight: pixel(15),
    borderRadius: pixel(4),
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    // As large as it can be without reaching the tile's middle.
    width: pixel(33),
    height: pixel(33),
    alignItems: 'flex-end',
    padding: pixel(3),
  },
  cross: {
    width: pixel(16),
    height: pixel(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(8),
    backgroundColor: 'rgba(32,30,51,0.8)',
  },
});
