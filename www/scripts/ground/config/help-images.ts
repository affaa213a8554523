const image = (name: string): string => `../imgMain/helpPopupImages/help-popup-${name}.png`

/** Pictures of the steps of the help pop-ups. */
export const helpPopupImages = {
  addJob1: image('addjob'),
  addJob2: image('addjob-2'),
  addJob3: image('addjob-3'),
  addJob4: image('addjob-4'),
  navMenu1: image('navmenu'),
  navMenu2: image('nav-menu-2'),
  navMenu3: image('nav-menu-3'),
  navMenu4: image('nav-menu-4'),
  brdstable1: image('brdstable-1'),
  brdstable2: image('brdstable-2'),
  brdstable3: image('brdstable-3'),
  cctrcdobs1: image('cctrcdobs-1'),
  cctrcdobs2: image('cctrcdobs-2'),
}
