import { StyleSheet, View } from 'react-native';
import { testId } from './testId';

/** The last child of a scroll view: automated tests scroll until they see it. */
export const ScrollTestEndpoint = () => (
  <View style={styles.end} testID={testId.scrollTestEndpoint} />
);

const styles = StyleSheet.create({ end: { height: 1 } });
