/*
 * Draws a bar of share targets over the bottom of the result and keeps, out of sight, the card
 * that gets shared. A press hands sharePicture the card's view through a ref, so the card stays
 * mounted along with the bar and is not built on demand. The card joins the result's picture, if
 * there is one, to a strip with a QR code for the test's address. Other parts of the result screen
 * take their measures from the sizes declared here.
 */
import { observer } from 'mobx-react-lite';
import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { webRoot } from '#/base/sites';
import { lightColor } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { QrCode } from '#/components/base/QrCode';
import { pictureShares, sharePicture } from '#/components/share/pictureShares';
import { ShareTarget } from '#/components/share/ShareTarget';
import type { TestCategory } from './TestResult';

type Props = {
  /** The address of the result's picture. */
  image?: string | null;
  category: TestCategory;
};

/** The ways to show the result to friends. */
export const TestShareFooter = observer(function TestShareFooter({ image, category }: Props) {
  // Read at the moment of the press and not while rendering, since on the first render it is still
  // null.
  const card = useRef<View>(null);
  return (
    <View style={[styles.footer, { backgroundColor: Theme.backgroundColor, borderColor: Theme.borderColor }]}>
      {pictureShares.map((target) => (
        <ShareTarget
          key={target.name}
          {...target}
          onPress={() =>
            sharePicture(target, { view: card.current }, '心理测试', { target: category, type: 'Category' })
          }
        />
      ))}
      <View style={styles.unseen} aria-hidden>
        <ShareCard ref={card} image={image} category={category} />
      </View>
    </View>
  );
});

/** The picture that friends get: the result, and the way to take the test. */
function ShareCard({ image, category, ref }: Props & { ref: Ref<View> }) {
  // collapsable={false} keeps Android from flattening the outer view away, which would leave the
  // ref without a native view to capture. When there is no image, the card is just the strip.
  return (
    <View ref={ref} collapsable={false} testID="test-share-card">
      {!!image && <MvImage source={{ uri: image }} {...resultSize} />}
      <PictureGround source={{ uri: cdnUri('question/bg_test_result_share.png') }} style={styles.strip}>
        <QrCode value={`${webRoot}/#/answer/treeTest/${category.id}`} size={pixel(70)} />
        <View style={styles.texts}>
          <MvText style={styles.name} numberOfLines={1}>
            {category.name || '测试下你今年的运势'}
          </MvText>
          <MvText style={styles.hint}>长按识别二维码</MvText>
        </View>
        <MvImage
          source={{ uri: cdnUri('question/ic_test_result_share.png') }}
          {...owl}
          resizeMode="contain"
          style={styles.owl}
        />
      </PictureGround>
    </View>
  );
}

/**
 * The page's width less pixel(30), which matches the padding of pixel(15) on either side of the
 * result's body. If it came to 360, the picture would be 360 * 1110 / 750 = 532.8 high.
 */
const width = Device.width - pixel(30);
/** The pictures of the results are drawn to this shape. */
export const resultSize = { width, height: (width * 1110) / 750 };
/**
 * Also the bottom padding of the comment list, so the bar and the room left for it change
 * together.
 */
export const footerHeight = 0.15 * Device.height;
/**
 * The owl is placed absolutely and takes no room in the row; `texts` therefore pads its right side
 * by this width, so that a long name is cut short before it runs underneath.
 */
const owl = { width: pixel(78), height: pixel(84) };

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: footerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingBottom: Device.bottomInset,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  // Above the page: what lies below it could be scrolled to.
  unseen: { position: 'absolute', top: -2 * Device.height, pointerEvents: 'none' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(12),
    width,
    height: (width * 360) / 1035,
    paddingHorizontal: pixel(15),
  },
  texts: { flex: 1, gap: pixel(6), paddingRight: owl.width },
  name: { color: lightColor.defaultTextColor, fontSize: font(16), fontWeight: 'bold' },
  hint: { color: '#969696', fontSize: font(12) },
  owl: { position: 'absolute', right: pixel(10), bottom: 0 },
});
