interface Waiting {
  /** The server's own words. */
  title?: string
  total?: number
  work_exp?: { company?: string }
}

/** That colleagues wait for the member. Of very many it does not say how many. */
export const colleagueTitle = ({ title, total = 0, work_exp: { company = '' } = {} }: Waiting) =>
  title || `${total > 30 ? '这些' : `${total}位`}${company}的同事在等待与你结成好友`
