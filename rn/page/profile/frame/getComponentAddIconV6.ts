import { iconPictures } from '@/components/icon/iconPictures'

/** Beside "添加". */
export const getComponentAddIconV6 = () => iconPictures.plus
