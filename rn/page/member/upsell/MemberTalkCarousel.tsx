interface Props {
  /** Without it: the kind of the card in front. */
  cur_mem_id?: number
}

/** What members have made of a membership. */
export function MemberTalkCarousel(_props: Props) {
  return null
}
