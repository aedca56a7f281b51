/*
 * Registers an app of one screen with a line of text, inside a Redux store whose state stays empty
 * and a native stack navigator; bench/main.ts exports it for the web to dist/empty before it
 * measures.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

// What any such app has: a store, a navigator and a screen.
const store = configureStore({ reducer: () => ({}) });
const Stack = createNativeStackNavigator();
const Hello = () => <Text>Xin chào</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="hello" component={Hello} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
