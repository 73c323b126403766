/** A browser's elements tell their names themselves. */
export { Pressable, TouchableOpacity } from 'react-native';
