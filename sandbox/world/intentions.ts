/** What some members use the network for, by member. Nobody knows it of the others. */
export const intentions: Partial<Record<number, 'recruiter' | 'sales'>> = {
  1003: 'recruiter',
  1018: 'sales',
  1025: 'recruiter',
  1033: 'sales',
}
