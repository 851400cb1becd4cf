import { lazy, type ComponentType } from 'react';

const REST_MS = 1000;

/**
 * A screen whose code loads when it opens: a chunk of the web build that its flow's other screens share. After a new
 * release, or without a network, it may not be there; drawn once more, the screen asks for it anew.
 */
export function page<Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) {
  const open = () =>
    lazy(async () => {
      try {
        return { default: (await load())[name] as ComponentType<object> };
      } catch (error) {
        // React draws a screen that failed once more before it gives up. Were it a new one, this would never end.
        setTimeout(() => (held.Page = open()), REST_MS);
        throw error;
      }
    });
  const held = { Page: open() };
  const Screen = (props: object) => <held.Page {...props} />;
  return Screen as unknown as Module[Name];
}
