/*
 * Shows ImageTitle with titles from two characters up to two lines, with Latin letters mixed in,
 * and without a picture.
 */
import { samplesOf } from '@/components/sample/Samples'
import { ImageTitle } from '@/components/text/ImageTitle'
import imgSource from '@/resource/kit/badge/rank.png'

export default samplesOf(
  ImageTitle,
  {
    短标题: { text: '榜单', imgSource },
    四个字: { text: '公司榜单', imgSource },
    差一点放得下: { text: '年度雇主榜', imgSource },
    断开的标题: { text: '年度最佳雇主评选', imgSource },
    两行: { text: '年度最佳雇主评选结果公布', numberOfLines: 2, imgSource },
    中英混排: { text: 'Offer 选择', imgSource },
    没有图: { text: '年度最佳雇主评选' },
  },
  { inline: true },
)
