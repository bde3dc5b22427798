import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

/** Stands in for every screen that is still to come. */
export function UnbuiltScreen() {
  return (
    <View style={styles.page}>
      <Text>{useRoute().name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
