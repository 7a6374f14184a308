/*
 * Lists sample states of the card pieces for display, under the names of the components. Pieces
 * that read the card from a context go through inCard, which wraps them in a provider; those that
 * take plain props go through samplesOf. The two sets of styled parts are no components of their
 * own, so their entries are written out by hand as small layouts.
 */
import { View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import type { Samples } from '@/components/sample/Samples'
import { samplesOf } from '@/components/sample/Samples'
import { CardProvider } from '@/page/network/card/context/CardContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { CardAvatar } from '@/page/network/card/parts/CardAvatar'
import { CardBadgeRow } from '@/page/network/card/parts/CardBadgeRow'
import { CardIdentityLine } from '@/page/network/card/parts/CardIdentityLine'
import { CardTags } from '@/page/network/card/parts/CardTags'
import { ContactCardAvatar } from '@/page/network/card/parts/ContactCardAvatar'
import { ContactStatusTags } from '@/page/network/card/parts/ContactStatusTags'
import { friendListParts } from '@/page/network/card/parts/friendListParts'
import { infoColumnParts } from '@/page/network/card/parts/infoColumnParts'
import { LoginTimeLabel } from '@/page/network/card/parts/LoginTimeLabel'
import { elite, longOne, tags } from '@/page/network/card/samplePeople'

const { InfoContainer, NameRow, NameWrapper, NameText, ActiveTime, DescRow, DescText } = infoColumnParts
const { FriendListContainer, ExpandButtonWrapper, ExpandButtonText, ExpandIcon } = friendListParts

/**
 * Makes one rendered sample per state: the state's name becomes the key and its value the props of
 * the provider. The piece itself is rendered without props, so whatever a sample varies has to
 * pass through the context. The title is the function's own name.
 */
const inCard = (Piece: () => React.ReactNode, states: Record<string, CardProps>): Samples => ({
  name: Piece.name,
  states: Object.fromEntries(
    Object.entries(states).map(([state, row]) => [
      state,
      <CardProvider key={state} {...row}>
        <Piece />
      </CardProvider>,
    ]),
  ),
})

/**
 * Kept apart from the list because it sets two things at once: is_online on the card and
 * isVisitorCard on the provider.
 */
const visitor = { card: { ...elite, is_online: true }, isVisitorCard: true }

/**
 * The states are chosen to reach different branches. ContactCardAvatar, for instance, appears with
 * size 'm', with no size, which falls back to 'xl', and with needBlur, which swaps in the blurred
 * face.
 */
export default [
  inCard(CardAvatar, { 平常: { card: elite }, 访客在线: visitor, 看不清: { card: elite, needBlur: true } }),
  inCard(ContactCardAvatar, {
    小: { card: elite, avatarSize: 'm', avatarShowActive: true },
    大: { card: elite },
    看不清: { card: elite, needBlur: true },
  }),
  inCard(CardBadgeRow, {
    全部: { card: { ...elite, vip_status: 1, vip_level: 5 }, activeText: '3小时内活跃', activeStyle: 'green' },
  }),
  inCard(CardIdentityLine, {
    招聘方: { card: { ...elite, ai_tag_identity: 3, identity_type: 2 } },
    长: { card: { ...longOne, ai_tag_identity: 4 } },
  }),
  samplesOf(CardTags, { 各种: { tags } }, { alsoCalled: ['CardTagItem'] }),
  samplesOf(ContactStatusTags, {
    全部: { data: { active: 1, city: '杭州', school_name: '浙江大学', is_ht: 1, common: ['12个共同好友'] } },
  }),
  samplesOf(LoginTimeLabel, { 小时: { login_time: 7200, login_time_type: '1' } }),
  {
    name: 'infoColumnParts',
    states: {
      全部: (
        <InfoContainer>
          <View>
            <NameRow>
              <NameWrapper>
                <NameText>林晚</NameText>
              </NameWrapper>
              <ActiveTime>活跃</ActiveTime>
            </NameRow>
            <DescRow>
              <DescText>云杉科技·产品总监</DescText>
            </DescRow>
          </View>
        </InfoContainer>
      ),
    },
  },
  {
    name: 'friendListParts',
    states: {
      展开: (
        <FriendListContainer>
          <ExpandButtonWrapper>
            <ExpandButtonText>展开</ExpandButtonText>
            <ExpandIcon source={iconPictures.down} />
          </ExpandButtonWrapper>
        </FriendListContainer>
      ),
    },
  },
]
