export { YieldProductIntroductionScreen } from './YieldProductIntroductionScreen';
