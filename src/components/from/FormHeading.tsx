/*
 * Shows a form's title in bold, marked as a header for screen readers, with a smaller explanation
 * below it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Text } from '#/base/Text';

/** What a form is about, and why it asks. */
export const FormHeading = observer(function FormHeading({ title, tip }: { title: string; tip: string }) {
  return (
    <>
      <Text style={[styles.title, { color: Theme.defaultTextColor }]} accessibilityRole="header">
        {title}
      </Text>
      <Text style={[styles.tip, { color: Theme.textColor }]}>{tip}</Text>
    </>
  );
});

/**
 * The tip's bottom margin keeps the distance to whatever the caller puts next.
 */
const styles = StyleSheet.create({
  title: { fontSize: font(24), fontWeight: 'bold' },
  tip: { marginTop: pixel(10), marginBottom: pixel(20), fontSize: font(13), lineHeight: font(20) },
});
