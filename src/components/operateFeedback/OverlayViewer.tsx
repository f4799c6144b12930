/*
 * Puts any element into a black layer with a closing header on top.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgPath } from '#/components/icons/iconSet';
import { layersOf } from '#/overlay/layersOf';
import { ViewerHeader } from './ViewerHeader';

const viewers = layersOf({ kind: 'view', backdrop: '#000000' });

/** A black full-screen layer around any element. */
export const OverlayViewer = {
  show(content: ReactElement): void {
    // The header comes after the content, so it is drawn over it and its cross stays within reach
    // on a full-screen element.
    viewers.show((close) => (
      <View style={styles.layer}>
        {content}
        <ViewerHeader glyph={SvgPath.close} size={24} close={close} />
      </View>
    ));
  },
  hide: viewers.hide,
};

const styles = StyleSheet.create({ layer: { flex: 1, justifyContent: 'center' } });
