import { useIsFocused, useNavigation } from '@react-navigation/native';
import { declineQuestions } from 'kestrova-native-ui';
import { Suspense, useEffect, useLayoutEffect, type ReactNode } from 'react';
import { NavigationService } from '@/services/navigation';
import { useTranslate } from '@/services/i18n';
import { usePrerequisites } from '@/widgets/guards';
import { ErrorBoundary } from '@/widgets/page/ErrorBoundary';
import { OpeningFocus } from '@/widgets/page/OpeningFocus';
import { RowHeader } from '@/widgets/page/title';

import type { AnyRow } from './stack';

type ScreenFrameProps = Pick<AnyRow, 'guards' | 'needs' | 'title' | 'close'> & {
  params?: object;
  /** What the page is called. A part of one has no name, and leaves the focus where it is. */
  name?: string;
  children: ReactNode;
};

const NONE: readonly never[] = [];

/** Stands around every screen, and does for it what its row in the table says. */
export function ScreenFrame({
  guards = NONE,
  needs = NONE,
  title,
  close = false,
  params,
  name,
  children,
}: ScreenFrameProps) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  usePrerequisites(guards);

  // A question is about what the screen shows, and is answered there or not at all.
  useLayoutEffect(() => (isFocused ? declineQuestions : undefined), [isFocused]);

  const given = params as Record<string, unknown> | undefined;
  const isComplete = needs.every((name) => given?.[name] !== undefined);
  return (
    <RowHeader value={{ title: title ? t(title) : '', close }}>
      <ErrorBoundary>
        <Suspense fallback={null}>
          {name !== undefined && <OpeningFocus title={name} />}
          {isComplete ? children : <WayBack />}
        </Suspense>
      </ErrorBoundary>
    </RowHeader>
  );
}

/** An address can open a screen, but it can't hand over what the app would: then it leads to what lies beneath. */
function WayBack() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    if (navigation.getState()?.index) navigation.goBack();
    else NavigationService.reset();
  }, [navigation, isFocused]);
  return null;
}
