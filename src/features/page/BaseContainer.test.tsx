import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text, TextInput } from "react-native";
import { DeviceStore } from "@/stores/DeviceStore";
import { BaseContainer, type BaseContainerProps } from "./BaseContainer";

const Stack = createStackNavigator();

async function open(props: BaseContainerProps) {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Screen">
          {() => (
            <BaseContainer {...props}>
              <Text>Content</Text>
              <TextInput testID="field" />
            </BaseContainer>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (let round = 0; round < 10; round += 1) await act(() => new Promise<void>((done) => setImmediate(done)));
}
const connect = (isConnected: boolean) =>
  act(() => {
    DeviceStore.internetConnection.isConnected = isConnected;
  });

beforeEach(() => connect(true));

test("a missing connection goes before a spinner, an error and the content", async () => {
  await connect(false);
  await open({ finishedLoading: true });
  expect(screen.queryByText("Content", { includeHiddenElements: true })).toBeNull();
  fireEvent.press(screen.getByText("Retry"));
  expect(screen.getByText("No Internet Connection")).toBeOnTheScreen();
  await connect(true);
  expect(screen.getByText("Content")).toBeOnTheScreen();
});

test("a form waits behind the offline notice, unseen and unheard, and comes back as it was", async () => {
  await open({ finishedLoading: true });
  const field = screen.getByTestId("field");
  await connect(false);
  expect(screen.queryByTestId("field")).toBeNull();
  await connect(true);
  expect(screen.getByTestId("field") === field).toBe(true);
});

test("an error has a button only for who wants one", async () => {
  const handleRefresh = jest.fn();
  await open({ finishedLoading: true, hasError: true });
  expect(screen.getByText("Something went wrong. Please try again!")).toBeOnTheScreen();
  expect(screen.queryByRole("button")).toBeNull();
  await open({
    finishedLoading: true,
    hasError: true,
    errorMessage: "No file",
    showErrorButton: true,
    onRefreshCall: handleRefresh,
  });
  fireEvent.press(screen.getByRole("button", { name: "Try Again" }));
  expect(handleRefresh).toHaveBeenCalledTimes(1);
});
