/*
 * Wraps its children in Contained and hands it an error page as the fallback, along with the
 * children and the onFailure callback. The page is built from plain views, a picture and the
 * theme, and needs no data from the part that failed.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { Contained } from '#/overlay/Contained';

/** Puts a page of apology in the place of everything below it once that fails to draw. */
export const ErrorBoundary = (props: { children?: ReactNode; onFailure?: () => void }) => (
  <Contained fallback={<ErrorPage />} {...props} />
);

/**
 * Declared below its first use, which works because the boundary reads it only when it renders,
 * after the module has loaded.
 */
const ErrorPage = observer(function ErrorPage() {
  const text = [styles.text, { color: Theme.defaultTextColor }];
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <MvImage source={{ uri: cdnUri('bg_default_error.png') }} size={Percent(36)} />
      <Text style={text}>糟糕，出错了。我们会尽快修复！</Text>
      <Text style={text}>请尝试卸载重新安装{Config.AppName}或清除数据!</Text>
    </View>
  );
});

/**
 * minHeight keeps the page tall where the parent gives flex no height to fill.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: '100%',
    minHeight: Percent(80),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { marginTop: pixel(10), fontSize: pixel(12) },
});
