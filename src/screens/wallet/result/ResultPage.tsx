/*
 * Provides the common layout for the screens shown after a withdrawal: a navigation bar, a header
 * picture, an optional heading and amount, and then whatever the calling screen puts inside. All
 * of it but the bar scrolls together.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { NavBar } from '#/components/layout/NavBar';
import { PageContainer } from '#/components/layout/PageContainer';

/** The frame of the pages that follow a withdrawal: a red head, and the amount where there is one. */
export const ResultPage = observer(function ResultPage(props: {
  /**
   * An empty heading is left out just like a missing one.
   */
  heading?: string;
  /**
   * In yuan. Only undefined hides it, so an amount of 0 is still shown.
   */
  amount?: number;
  children: ReactNode;
}) {
  const { heading, amount, children } = props;
  // The bar has the theme's red and no bottom border, so no line parts it from the picture below.
  const bar = (
    <NavBar
      isTransparent
      navBarStyle={{ borderBottomWidth: 0, backgroundColor: Theme.themeRed }}
      StatusBarProps={{ barStyle: 'light-content' }}
    />
  );
  // The picture keeps its 1080 to 617 proportions at full width: a screen 360 wide gives a height
  // of about 206. Without bouncing, a pull does not open a gap between bar and picture.
  return (
    <PageContainer navBar={bar}>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <MvImage
          source={{ uri: cdnUri('bg_withdraw_succeed_header.png') }}
          width={Device.width}
          height={(Device.width * 617) / 1080}
        />
        {!!heading && <Text style={[styles.heading, { color: Theme.defaultTextColor }]}>{heading}</Text>}
        {amount !== undefined && (
          <Text style={[styles.amount, { color: Theme.secondaryColor }]}>
            {amount}
            <Text style={styles.unit}>元</Text>
          </Text>
        )}
        {children}
      </ScrollView>
    </PageContainer>
  );
});

/**
 * The device's bottom inset is added to the padding, so the last element can scroll clear of the
 * screen's lower edge.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: pixel(30) + Device.bottomInset },
  heading: { marginTop: pixel(10), fontSize: font(18), fontWeight: 'bold' },
  amount: { marginTop: pixel(10), fontSize: font(44), fontWeight: 'bold' },
  unit: { fontSize: font(16) },
});
