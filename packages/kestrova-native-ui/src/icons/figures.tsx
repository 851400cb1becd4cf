/*
 * Makes one component per drawing of the pictures table, with the name and box bound, for drawings
 * that have no name in the registry. They share pictureSource, so the first one mounted starts the
 * load for the others.
 */
import { Figure, type Box, type FigureLook } from './Figure';
import type { pictures } from './pictures';
import { pictureSource } from './registry';

const figure = (name: keyof typeof pictures, box: Box) =>
  function Named(look: FigureLook) {
    // The look is spread first, so a caller cannot replace the name, box or source.
    return <Figure {...look} name={name} box={box} source={pictureSource} />;
  };

export const GroupKestrova = figure('group-kestrova', 56);
export const GroupQox = figure('group-qox', 56);
export const GroupTolven = figure('group-tolven', 56);
export const GroupHq = figure('group-hq', 56);
export const Kestrova = figure('kestrova', [212, 36]);

/**
 * The box keeps the shape of the 244 by 30.5 view: both are 8 to 1.
 */
const Wordmark = figure('kestrova-qox', [216, 27]);

export const KestrovaQox = ({ color = '#FFF', ...look }: FigureLook) => (
  <Wordmark {...look} color={color} />
);

export const StatusSuccess = figure('status-success', 96);
export const StatusPending = figure('status-pending', 96);
export const StatusFailure = figure('status-failure', 96);
export const StatusNoRecords = figure('no-records', [98, 117]);

export const IconCalendar = figure('calendar', 26);
export const IconZuvioScan = figure('scan', 26);
export const IconCollectPayment = figure('collect', [27, 26]);

export const SvgMaintenance = figure('maintenance', [316, 214]);
export const WelcomeIllustration = figure('welcome', [375, 192]);
