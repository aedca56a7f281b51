type View = {
  name: string;
  props: Record<string, unknown>;
  handle: object;
  children: View[];
  /** By this key the animation library knows an object of the native side, which it leaves alone. */
  REANIMATED_MAGIC_KEY: true;
};

/** Takes the place of the phone's views: nothing is drawn, but what would be can be read and pressed. */
export function nativeViews() {
  let shown: View[] = [];
  let newest = 0;
  let dispatch = (_handle: object, _event: string, _value: object) => {};
  const laidOut = new WeakSet<object>();
  const opened = new Set<string>();

  const withProps = (view: View, props: object) => ({ ...view, props: { ...view.props, ...props } });
  const withoutChildren = (view: View): View => ({ ...view, children: [] });

  const manager = {
    createNode: (_tag: number, name: string, _root: number, props: View['props'] | null, handle: object): View => ({
      name,
      props: props ?? {},
      handle,
      children: [],
      REANIMATED_MAGIC_KEY: true,
    }),
    cloneNode: (view: View) => ({ ...view }),
    cloneNodeWithNewChildren: withoutChildren,
    cloneNodeWithNewProps: withProps,
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => withoutChildren(withProps(view, props)),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], view: View) => set.push(view),
    completeRoot(root: number, set: View[]) {
      // A window that goes empties itself once another one is there.
      if (root < newest) return;
      newest = root;
      shown = set;
      opened.add(screen());
      setTimeout(layOut);
    },
    registerEventHandler: (handler: typeof dispatch) => (dispatch = handler),
  };

  // Of the screens that lie over one another, people see the last.
  const inSight = ({ name, children }: View) => (name === 'RNSScreenStack' ? children.slice(-1) : children);
  const all = (views = shown): View[] => views.flatMap((view) => [view, ...all(inSight(view))]);
  const texts = (views?: View[]) =>
    all(views).flatMap(({ name, props }) => (name === 'RCTRawText' ? [String(props.text)] : []));

  /** The key of the screen in front. */
  const screen = () => String(all().find(({ name }) => name === 'RNSScreen')?.props.screenId).split('-')[0] ?? '';

  function layOut() {
    for (const { handle, props } of all()) {
      if (!props.onLayout || laidOut.has(handle)) continue;
      laidOut.add(handle);
      dispatch(handle, 'topLayout', { layout: { x: 0, y: 0, width: 390, height: 700 } });
    }
  }

  return {
    manager,
    texts: () => texts(),
    screen,
    /** The keys of all screens that have been in front. */
    opened: () => [...opened],
    /** Texts outside a text part: a browser draws them, a phone refuses to. */
    looseTexts: () =>
      all().flatMap(({ name, children }) =>
        name.includes('Text') ? [] : texts(children.filter((child) => child.name === 'RCTRawText')),
      ),
    /** Presses what has this label or holds this text, the topmost if there are several. Tells whether there was any. */
    press(label: string) {
      const view = all().findLast(
        (each) =>
          each.props.onClick &&
          [each.props.accessibilityLabel, texts([each]).join(''), ...texts([each])].includes(label),
      );
      if (view) dispatch(view.handle, 'topClick', {});
      return view !== undefined;
    },
  };
}
