/*
 * Sets out the states of both banners from one set of data: the large one with and without its
 * picture or its faces, and the one in a row with a short and a long title.
 */
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { CompactTalentSearchBanner, TalentSearchBanner } from '@/page/recruit/TalentSearchBanner'

const data = {
  title: '主动出击，搜索千万职场人才',
  users: faces.slice(0, 4).map(avatar => ({ avatar })),
  button: { text: '立即申请', target: 'vornkelto://rct?component=JobTalentSearch' },
}
/**
 * Only the title differs, so the faces and the button still compete with it for room.
 */
const long = { ...data, title: '很长的标题会折行，而不会把头像和按钮挤出去，所以这里多写几个字看看会怎样' }

const samples: Samples = {
  name: 'TalentSearchBanner',
  alsoCalled: ['CompactTalentSearchBanner'],
  states: {
    大: <TalentSearchBanner data={data} />,
    没有背景: <TalentSearchBanner hideLg data={long} />,
    没有头像: <TalentSearchBanner data={{ ...data, users: [] }} />,
    一行: <CompactTalentSearchBanner data={data} />,
    一行长标题: <CompactTalentSearchBanner data={long} />,
  },
}

export default samples
