/** What React keeps for every component and every element of a page; as much of it as is read here. */
interface Fiber {
  type: unknown;
  flags: number;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

declare global {
  var __REACT_DEVTOOLS_GLOBAL_HOOK__: object;
  var rowDraws: number;
}

/**
 * Runs in a page before its own code, in the place of React's developer tools, which hear of every commit, in a build
 * for users too. Counts how often rows are drawn; what lies outside of a list is one row.
 */
export function countRowDraws() {
  const HAS_DRAWN = 1;

  function elementOf(fiber: Fiber | null) {
    while (fiber && !(fiber.stateNode instanceof Element)) fiber = fiber.child;
    return fiber?.stateNode as Element | undefined;
  }

  function collect(parent: Fiber, rows: Set<Element | null>) {
    for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
      const isComponent = typeof fiber.type !== 'string';
      const element = isComponent && fiber.flags & HAS_DRAWN ? elementOf(fiber) : undefined;
      if (element) rows.add(element.closest('[role=link]'));
      // React leaves what it didn't visit as it was.
      if (fiber.child !== fiber.alternate?.child) collect(fiber, rows);
    }
    return rows;
  }

  globalThis.rowDraws = 0;
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
      globalThis.rowDraws += collect(root.current, new Set()).size;
    },
  };
}
