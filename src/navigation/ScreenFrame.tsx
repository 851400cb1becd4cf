import { useIsFocused, useNavigation } from '@react-navigation/native';
import { declineQuestions, MLoadingSpinner } from 'kestrova-native-ui';
import { Suspense, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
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

const SHORT_MS = 300;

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
        <Suspense fallback={<Waiting />}>
          {name !== undefined && <OpeningFocus title={name} />}
          {isComplete ? children : <WayBack />}
        </Suspense>
      </ErrorBoundary>
    </RowHeader>
  );
}

/** Stands in for a screen while its code is on the way. A spinner that is gone again at once would only flicker. */
function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SHORT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <MLoadingSpinner />;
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
