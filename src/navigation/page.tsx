import { lazy, useState, type ComponentType } from 'react';

type Load<Module> = () => Promise<Module>;

const REST_MS = 1000;

/** The code that has come, by what loads it. */
const loaded = new Map<Load<unknown>, unknown>();

export async function fetchCode<Module>(load: Load<Module>) {
  const module = await load();
  loaded.set(load, module);
  return module;
}

/**
 * A screen whose code loads when it opens: a chunk of the web build that its flow's other screens share. After a new
 * release, or without a network, it may not be there; drawn once more, the screen asks for it anew.
 */
export function page<Module, Name extends keyof Module>(load: Load<Module>, name: Name) {
  const open = () =>
    lazy(async () => {
      try {
        return { default: (await fetchCode(load))[name] as ComponentType<object> };
      } catch (error) {
        // React draws a screen that failed once more before it gives up. Were it a new one, this would never end.
        setTimeout(() => (held.Page = open()), REST_MS);
        throw error;
      }
    });
  const held = { Page: open() };
  // Whatever React has to wait for, however short, it shows after 0.3 s at the earliest.
  const choose = () =>
    ((loaded.get(load) as Module | undefined)?.[name] ?? held.Page) as ComponentType<object>;
  function Screen(props: object) {
    // Chosen once: for React these are two components, and one in place of the other forgets what was typed.
    const [Page] = useState(choose);
    return <Page {...props} />;
  }
  return Screen as unknown as Module[Name];
}
