/** How addresses, reports and the activity log write a truth value. */
export const yesOrNo = (fact: boolean) => (fact ? 'True' : 'False');
