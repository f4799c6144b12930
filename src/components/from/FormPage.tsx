/*
 * Lays out a form page in one of two ways around the same scrolling body of text lines and
 * children. Without a picture, PageContainer gets the title and the right view; with one, its bar
 * is hidden and a NavigatorBar is laid over the form instead.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { lightColor } from '#/base/theme';
import { NavigatorBar } from '#/components/layout/NavigatorBar';
import { PageContainer } from '#/components/layout/PageContainer';
import { TopPicture } from './TopPicture';

/**
 * Each line is its own React key, so the lines must differ.
 */
type Props = {
  title: string;
  /** Lines above the form. */
  lines?: string[];
  /** The top picture behind the title, in place of a white bar. */
  picture?: boolean;
  rightView?: ReactNode;
  children: ReactNode;
};

/** The frame of the pages on which one writes a number, a code or a password. */
export const FormPage = observer(function FormPage(props: Props) {
  const { title, lines = [], picture, rightView, children } = props;
  // With "handled", a button in the form reacts to the first tap while the keyboard is up, instead
  // of that tap just closing the keyboard.
  const form = (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
      {picture && <TopPicture />}
      <View style={styles.form}>
        {lines.map((line) => (
          <Text key={line} style={[styles.line, { color: Theme.textColor }]}>
            {line}
          </Text>
        ))}
        {children}
      </View>
    </ScrollView>
  );
  if (!picture)
    return (
      <PageContainer title={title} white rightView={rightView}>
        {form}
      </PageContainer>
    );
  // The bar comes after the form so that it is drawn on top, and stays put while the picture
  // scrolls beneath it.
  return (
    <PageContainer hiddenNavBar>
      {form}
      <NavigatorBar
        style={styles.bar}
        title={title}
        titleStyle={{ color: lightColor.defaultTextColor }}
        rightView={rightView}
      />
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  form: { padding: pixel(25), paddingTop: pixel(20) },
  line: { marginBottom: pixel(6), fontSize: font(13), lineHeight: font(20) },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomWidth: 0 },
});
