import { setStringAsync } from "expo-clipboard";

export const clipboard = {
  setText: async (text: string): Promise<void> => {
    await setStringAsync(text);
  },
};
