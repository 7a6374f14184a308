import { View } from 'react-native'
import { ContactCardCommonTextLine, oneSentenceLine } from '@/page/network/card/contactLines'
import { CardTags } from '@/page/network/card/parts/CardTags'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  contact?: ContactCardData
  extra_lines?: string
}

/** What a card adds about its person: tags, what paying members say of themselves, and a text of the list's. */
export const ContactCardExtraLines = ({ contact, extra_lines }: Props) =>
  contact ? (
    <View>
      <CardTags tags={contact.new_tags} />
      {contact.one_sentence && contact.mem_st === 1 ? oneSentenceLine(contact) : null}
      {extra_lines ? <ContactCardCommonTextLine text={extra_lines} /> : null}
    </View>
  ) : null
