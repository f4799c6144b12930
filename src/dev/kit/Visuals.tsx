/*
 * Lines up the small visual parts in their variants, so that they can be compared at a glance.
 * Nothing here keeps state or asks the server for data; beyond the pictures, all values are fixed
 * in the markup. The samples lean on edges, such as a missing picture, a count above its maximum
 * and a list footer in three conditions.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Badge } from '#/components/layout/Badge';
import { Divider } from '#/components/layout/Divider';
import { ListFooter } from '#/components/layout/ListFooter';
import { LoadingAnimation } from '#/components/layout/LoadingAnimation';
import { Placeholder } from '#/components/layout/Placeholder';
import { VideoMark } from '#/components/layout/VideoMark';
import { WaveView } from '#/components/layout/WaveView';
import { Case } from './Case';

/**
 * Both sources are made once, when the module loads, so cdnUri and Config must be there by then.
 */
const picture = { uri: cdnUri(`icon-${Config.AppName}.png`) };
/**
 * Stands for a picture that can't be loaded; it is used with showError, to bring out the failed
 * state.
 */
const nowhere = { uri: cdnUri('nowhere.png') };

/**
 * The numbers around the wave belong together. An inset of 25 in a box of 90 leaves 40, and a
 * radius of 20 makes that a circle. The icon of 20 with a margin of 35 on each side fills the same
 * 90, so it sits in the middle. Change one of them and the others have to follow.
 */
export const Visuals = observer(function Visuals() {
  return (
    <>
      <Case name="MvImage: square, round, rounded, wide, contained, missing">
        <MvImage source={picture} size={48} />
        <MvImage source={picture} size={48} round />
        <MvImage source={picture} size={48} radius={8} />
        <MvImage source={picture} width={80} height={40} round />
        <MvImage source={picture} width={80} height={40} resizeMode="contain" />
        <MvImage source={nowhere} size={48} round showError />
      </Case>
      <Case name="Badge: 5, 99, 100, max 3, a dot">
        <Badge count={5} />
        <Badge count={99} />
        <Badge count={100} />
        <Badge count={5} max={3} />
        <Badge count={5} dot />
      </Case>
      <Case name="VideoMark, WaveView, LoadingAnimation">
        <View style={{ width: 120, height: 68, backgroundColor: '#567' }}>
          <VideoMark size={40} />
        </View>
        <View style={{ width: 90, height: 90, backgroundColor: '#6E71F2', overflow: 'hidden' }}>
          <WaveView containerStyle={{ position: 'absolute', inset: 25 }} style={{ borderRadius: 20 }} />
          <SvgIcon name={SvgPath.search} color="#FFF" size={20} style={{ margin: 35 }} />
        </View>
        <LoadingAnimation size={60} />
      </Case>
      <View>
        <ListFooter />
        <ListFooter onRetry={() => Toast.show({ content: '重试' })} />
        <ListFooter finished />
        <Divider />
        <Placeholder type="comment" />
        <Placeholder type="list" quantity={2} />
        <Placeholder />
      </View>
    </>
  );
});
