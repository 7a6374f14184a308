/*
 * Shows DrefStyledText with a bold coloured run, with a background colour, with words after the
 * run that stay undrawn, and with a long text held to one line.
 */
import { DrefStyledText } from '@/components/richText/DrefStyledText'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  DrefStyledText,
  {
    带样式: { children: '<dref mf=16 cs=#1641B9>本周精选</dref>' },
    带底色: { children: '<dref f=12 cs=#724418 bg=#F9EFE2> 限时 </dref>' },
    只画第一段: {
      children: '<dref cs=#FF001F>三天内回复</dref>，其余的字不画',
      style: { fontSize: 14, color: '#6E727A' },
    },
    长文字: { children: `<dref f=14 cs=#6E727A>${'一行放不下的说明，'.repeat(8)}</dref>`, numberOfLines: 1 },
  },
  { alsoCalled: ['StyledMarkupText'], inline: true },
)
