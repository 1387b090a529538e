/**
 * Supplies the Hebrew text for the focus timer and its sounds, under the same nested keys as the
 * Gujarati table, so a key added or renamed in one needs the same change in the other for lookups
 * to work in both. Only values are translated; slot names such as `{{sound}}` stay in Latin
 * letters. Punctuation is part of the translation: `quoted` uses Hebrew quotation marks, and
 * `goalProgress` puts a space before the abbreviated hour, so `hours` 3 gives the number, a space,
 * then the unit. Frequencies in the sound names match their keys, as with `beta_14hz` and 14 Hz.
 * `as const` makes the strings read-only literal types at compile time but does not freeze the
 * object at run time.
 */
export const focus = {
  paused: 'מושהה',
  goalProgress: '{{duration}} / {{hours}} ש׳',
  goalRestDay: '{{duration}} · יום מנוחה',
  showQuotes: 'הצגת ציטוטים',
  quotes: 'ציטוטים',
  pauseSession: 'השהיית הסשן',
  resumeSession: 'המשך הסשן',
  clockStyle: 'סגנון שעון',
  quoted: '״{{quote}}״',
  clockStyles: {
    flip: 'מתהפך',
    odometer: 'מד מרחק',
    minimal: 'מינימלי',
    editorial: 'עיתונאי',
    outline: 'קווי מתאר',
    bauhaus: 'באוהאוס',
    aurora: 'זוהר',
    levels: 'רמות',
    analog: 'אנלוגי',
    dial: 'חוגה',
    orbit: 'מסלול',
    bloom: 'פריחה',
    binary: 'בינארי',
    matrix: 'מטריקס',
    retro: 'רטרו',
    terminal: 'טרמינל',
    nixie: 'ניקסי',
    neon: 'ניאון',
  },
  editorialUnits: {
    hours: 'שעות',
    minutes: 'דקות',
    seconds: 'שניות',
  },
  soundButton: {
    focusSound: 'צליל ריכוז',
    downloading: 'מוריד…',
    downloadingA11y: 'צליל הריכוז בהורדה. פתיחת רשימת הצלילים',
    chooseA11y: 'בחירת צליל ריכוז שיתנגן במהלך הסשן',
    playA11y: 'הפעלת {{sound}}',
    pauseA11y: 'השהיית {{sound}}',
    changeA11y: 'החלפת צליל הריכוז',
  },
  sheet: {
    title: 'צלילי ריכוז',
    subtitle: 'צליל רגוע שמתנגן במהלך הסשן',
    downloading: 'מוריד… {{percent}}%',
    downloadFailed: 'ההורדה נכשלה. כדאי לבדוק את החיבור ולהקיש כדי לנסות שוב.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'עצירת הצליל',
    stopSubtitle: 'להשתיק ולנקות את הבחירה',
  },
  soundGroups: {
    rainWater: 'גשם ומים',
    forest: 'יער',
    indoors: 'חללים סגורים',
    meditative: 'מדיטציה',
    noise: 'רעש ותדרים',
  },
  sounds: {
    rain: {
      name: 'גשם',
      description: 'גשם עדין בפארק',
    },
    stream: {
      name: 'נחל זורם',
      description: 'מים מפכים על אבנים',
    },
    ocean: {
      name: 'גלי ים',
      description: 'גלים איטיים על חוף שקט',
    },
    rain_window: {
      name: 'גשם על החלון',
      description: 'גשם קרוב וקבוע על הזכוכית',
    },
    thunderstorm: {
      name: 'רעמים רחוקים',
      description: 'גשם כבד ורעמים מרחוק',
    },
    forest: {
      name: 'ציפורי יער',
      description: 'ציוץ ציפורים בין העצים',
    },
    forest_rain: {
      name: 'גשם ביער',
      description: 'גשם על העלים בלילה',
    },
    forest_creek: {
      name: 'פלג ביער',
      description: 'פלג קטן בין העצים וכמה ציפורים',
    },
    rainforest: {
      name: 'יער גשם',
      description: 'יער עננים ערפילי בהוואי',
    },
    night_forest: {
      name: 'יער בלילה',
      description: 'צרצרים תחת העצים אחרי רדת החשכה',
    },
    wind: {
      name: 'רוח בעצים',
      description: 'עלים ברוח קלה',
    },
    library: {
      name: 'ספרייה שקטה',
      description: 'דפים, עטים ושקט',
    },
    fireplace: {
      name: 'אח בוערת',
      description: 'פצפוץ איטי וחמים',
    },
    cafe: {
      name: 'בית קפה',
      description: 'המולה חרישית של בית קפה קטן',
    },
    train: {
      name: 'נסיעה ברכבת',
      description: 'הקצב הקבוע של רכבת נוסעת',
    },
    singing_bowl: {
      name: 'קערה טיבטית',
      description: 'צליל מדיטטיבי אחד, ארוך ויציב',
    },
    brown_noise: {
      name: 'רעש חום',
      description: 'המהום עמוק ורך',
    },
    pink_noise: {
      name: 'רעש ורוד',
      description: 'רחש אחיד וקבוע, כמו גשם קל',
    },
    white_noise: {
      name: 'רעש לבן',
      description: 'רחש בהיר ואחיד שמסווה דיבורים',
    },
    gamma_40hz: {
      name: 'גמא 40 Hz',
      description: 'פעימה בינאורלית בתדר 40 Hz · עם אוזניות',
    },
    beta_14hz: {
      name: 'בטא 14 Hz',
      description: 'פעימה בינאורלית בתדר 14 Hz · עם אוזניות',
    },
    alpha_10hz: {
      name: 'אלפא 10 Hz',
      description: 'פעימה בינאורלית איטית בתדר 10 Hz · עם אוזניות',
    },
    isochronic_40hz: {
      name: 'פעימות 40 Hz',
      description: 'צליל רך של 400 Hz שפועם 40 פעמים בשנייה · עובד גם ברמקולים',
    },
  },
} as const;
