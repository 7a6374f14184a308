/*
 * Sets up samples of the belt card: its three styles, one without style, colours or target, and
 * one whose text is too long for a short strip.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { CompanyBeltCard } from '@/page/company/content/CompanyBeltCard'
import type { CompanyBelt } from '@/page/company/data/CompanyBelt'

/**
 * The fields come after the default target, so a sample can take it away by passing undefined. The
 * ping does nothing.
 */
const belt = (fields: CompanyBelt) => ({ back_data: { target: 'vornkelto://rct', ...fields }, ping: () => {} })
/**
 * Ends with an open title, to which a sample may append its own encoded text.
 */
const picture = '/api/pictures/banner/dusk/1029x132.svg?title='
const logo = '/api/pictures/company/302.svg'

const samples = samplesOf(CompanyBeltCard, {
  底色: belt({ style: '1', text: '秋招进行中', bg_color: '#FFF3DC', text_color: '#8A5A00', icon: logo }),
  背景图: belt({ style: '2', text: '本周四晚有线上宣讲', bg_image: picture, text_color: '#FFFFFF', logo }),
  只有图: belt({ style: '3', text: '新品试喝', bg_image: `${picture}${encodeURIComponent('新品试喝')}` }),
  没有颜色和去处: belt({ text: '秋招进行中', target: undefined }),
  长文字: belt({
    style: '1',
    text: '秋招进行中，本周四晚有线上宣讲，'.repeat(3),
    bg_color: '#E3F1DA',
    text_color: '#2F5A16',
  }),
})

export default { ...samples, states: allOnStage(samples.states) }
