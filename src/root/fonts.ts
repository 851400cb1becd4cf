import { loadAsync } from 'expo-font';
import Medium from '@/assets/fonts/Roboto-Medium.ttf';
import Regular from '@/assets/fonts/Roboto-Regular.ttf';

export const loadFonts = () => loadAsync({ Roboto: Regular, 'Roboto-Medium': Medium });
