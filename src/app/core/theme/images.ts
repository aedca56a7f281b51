/*
 * Gives the app's bundled pictures short names, so that screens don't depend on file paths. The
 * table is written out once, and the exported one takes its keys from it, which makes an unknown
 * name a compile error.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The bundler finds pictures by reading the `require` calls, so each path must be a literal text;
 * one put together at run time would not be bundled. A key need not resemble its file:
 * `emptyFolder` shows `emptyImage.png`, and `giangVienNam` shows `iconboy.png`. Look up the path
 * here before replacing a picture.
 */
const pictures = {
  bgLogo: require('@/assets/image/source/tenant/bgLogo.png'),
  bgHomeSecond: require('@/assets/image/source/tenant/home-second.png'),
  bgLogin: require('@/assets/image/source/tenant/bg-signin.png'),
  bannerMain: require('@/assets/image/source/tenant/bannerMain.png'),
  logowithoutbackground: require('@/assets/image/source/tenant/logowithoutbackgr.png'),
  tinTuc: require('@/assets/image/source/tenant/tinTuc.png'),
  logoApp: require('@/assets/image/source/appicon/appicon.png'),
  logoTruong: require('@/assets/image/source/config/VUXA_LOGO.png'),
  languageVi: require('@/assets/image/source/config/language_vi.png'),
  languageEn: require('@/assets/image/source/config/language_en.png'),
  updateApp: require('@/assets/image/source/config/updateApp.gif'),
  backpr: require('@/assets/image/source/config/backpr.png'),
  giangVien: require('@/assets/image/source/config/giangVien.png'),
  addImage: require('@/assets/image/source/config/addImage.png'),
  loadingv2: require('@/assets/image/source/config/loadingv2.gif'),
  sinhVienNu: require('@/assets/image/source/config/sinhVienNu.png'),
  sinhVienNam: require('@/assets/image/source/config/sinhVienNam.png'),
  giangVienNam: require('@/assets/image/source/config/iconboy.png'),
  giangVienNu: require('@/assets/image/source/config/icongirl.png'),
  emptyFolder: require('@/assets/image/source/config/emptyImage.png'),
  khungQR: require('@/assets/image/source/config/khungQR.png'),
  noInternet: require('@/assets/image/source/config/noInternet.jpeg'),
  bdCake: require('@/assets/image/source/config/birthdayCake.gif'),
  bellAni: require('@/assets/image/source/config/bell.gif'),
};

// `require` knows no types.
export const images: Record<keyof typeof pictures, ImageSourcePropType> = pictures;
