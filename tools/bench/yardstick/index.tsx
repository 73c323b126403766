/** The smallest app with the same navigator: one screen, one bare button. */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { AppRegistry, Pressable, type RootTag, Text, View } from 'react-native';

const Stack = createStackNavigator();

/** Where the button's press arrives, as a native call would. */
const calls: number[] = [];
Object.assign(globalThis, { yardstickCalls: calls });

function OnlyScreen() {
  const [on, setOn] = useState(false);
  return (
    <View testID="first-screen">
      <Pressable
        testID="bare-button"
        onPress={() => {
          calls.push(performance.now());
          setOn(!on);
        }}
      >
        <Text>{on ? 'On' : 'Off'}</Text>
      </Pressable>
    </View>
  );
}

AppRegistry.registerComponent('Yardstick', () => () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Only" component={OnlyScreen} />
    </Stack.Navigator>
  </NavigationContainer>
));
AppRegistry.runApplication('Yardstick', {
  initialProps: {},
  rootTag: document.getElementById('root') as unknown as RootTag,
});
