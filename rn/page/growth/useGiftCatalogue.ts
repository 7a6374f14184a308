import useSWR from 'swr'
import { readAs, record } from '@/core/record/record'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const catalogue = record({ gifts: listOf(record({ id, icon: text, name: text }, 'id')) })

interface Gift {
  icon?: string
  name?: string
}

const none: Readonly<Record<string, Gift>> = {}

/** All gifts by their id. The path stands here alone until the server's own is known. */
export function useGiftCatalogue(): Readonly<Record<string, Gift>> {
  const { data } = useSWR('gift/catalogue', async path => {
    const { gifts = [] } = await kel_get(path).then(readAs(catalogue))
    return Object.fromEntries(gifts.map(gift => [String(gift.id), gift]))
  })
  return data ?? none
}
