/*
 * Shows the info card alone and again as the content of a page with a banner. Both use the same
 * function for the card, so a change to it alters both samples.
 */
import { Image, View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import right from '@/resource/kit/icon/right.png'
import network from '@/resource/kit/scene/network.png'
import { BannerHeaderPageStyles as Page } from '@/styles/job/BannerHeaderPageStyles'
import { InfoCardStyles as Info } from '@/styles/job/InfoCardStyles'

const company = { uri: '/api/pictures/company/302.svg' }

/**
 * The icon's style is empty, so its size and corners have to come from here. The second
 * description line is rendered just when there is text for it.
 */
const infoCard = (name: string, more: string, description: string, second?: string) => (
  <Info.CardBg>
    <Info.Card>
      <Info.InfoWrap>
        <Info.Icon source={company} style={{ width: 48, height: 48, borderRadius: 8 }} />
        <Info.InfoText>
          <Info.Name numberOfLines={1}>{name}</Info.Name>
          <Info.More numberOfLines={1}>{more}</Info.More>
        </Info.InfoText>
      </Info.InfoWrap>
      <Info.DesBox>
        <Info.DesText>{description}</Info.DesText>
        {second ? <Info.DesTextLine2>{second}</Info.DesTextLine2> : null}
      </Info.DesBox>
    </Info.Card>
  </Info.CardBg>
)

/**
 * The page's wrapper grows to fill its parent, so the sample gives it a box 400 high. The picture
 * is 180 high and Content begins at 180 - 36 = 144. HeaderTitle comes after the picture in order
 * to be drawn over it, and spans 60 to 86.
 */
const samples: Samples[] = [
  {
    name: 'InfoCardStyles',
    states: {
      平常: infoCard(
        '盐粒音画',
        '互联网 · 100-499 人 · 杭州',
        '做声音和画面的创作工具。',
        '每周三下午是自由创作时间。',
      ),
      长文字: infoCard(
        '海岸云（上海）信息技术服务有限公司',
        '企业服务 · 云计算 · 2000 人以上 · 上海市徐汇区漕河泾开发区',
        '为零售、制造和物流企业提供从门店到仓库的一整套管理系统，服务全国三万多家门店。',
      ),
    },
  },
  {
    name: 'BannerHeaderPageStyles',
    states: {
      平常: (
        <View style={{ height: 400 }}>
          <Page.Wrapper>
            <Image source={network} style={{ width: '100%', height: 180, backgroundColor: '#DCE7FF' }} />
            <Page.HeaderTitle>谁在找你</Page.HeaderTitle>
            <Page.Content>
              <View style={{ width: '90%' }}>
                {infoCard('盐粒音画', '3 个在招职位', '体验设计师、音频算法工程师、运营')}
              </View>
            </Page.Content>
            <Page.Bottom>
              <Page.BottomText>查看更多公司</Page.BottomText>
              <Page.BottomImage source={right} tintColor="#6E727A" />
            </Page.Bottom>
          </Page.Wrapper>
        </View>
      ),
    },
  },
]
export default samples
