/**
 * Supplies the Gujarati text for the focus timer, its clock styles and its background sounds.
 * Double-brace names are slots filled at lookup, so they must stay spelled as they are while the
 * words around them may move. Units sit outside the slots: `percent` 40 gives "40%" and `value` 3
 * gives "3 MB", so callers pass bare numbers. A size built with `megabytes` can then fill `size`
 * in `withSize`, after the sound's description. Each entry under `sounds` pairs a name with a
 * description, and its snake_case key is an identifier to leave untranslated. Strings ending in
 * `A11y` word the action for screen readers.
 */
export const focus = {
  paused: 'થોભાવેલું',
  goalProgress: '{{duration}} / {{hours}}ક',
  goalRestDay: '{{duration}} · આરામનો દિવસ',
  showQuotes: 'સુવિચાર બતાવો',
  quotes: 'સુવિચાર',
  pauseSession: 'સેશન થોભાવો',
  resumeSession: 'સેશન ફરી શરૂ કરો',
  clockStyle: 'ઘડિયાળની સ્ટાઈલ',
  quoted: '"{{quote}}"',
  clockStyles: {
    flip: 'ફ્લિપ',
    odometer: 'ઓડોમીટર',
    minimal: 'મિનિમલ',
    editorial: 'એડિટોરિયલ',
    outline: 'આઉટલાઈન',
    bauhaus: 'બાઉહાઉસ',
    aurora: 'ઓરોરા',
    levels: 'લેવલ્સ',
    analog: 'એનાલોગ',
    dial: 'ડાયલ',
    orbit: 'ઓર્બિટ',
    bloom: 'બ્લૂમ',
    binary: 'બાઈનરી',
    matrix: 'મેટ્રિક્સ',
    retro: 'રેટ્રો',
    terminal: 'ટર્મિનલ',
    nixie: 'નિક્સી',
    neon: 'નિયોન',
  },
  editorialUnits: {
    hours: 'કલાક',
    minutes: 'મિનિટ',
    seconds: 'સેકન્ડ',
  },
  soundButton: {
    focusSound: 'ફોકસ સાઉન્ડ',
    downloading: 'ડાઉનલોડ થાય છે…',
    downloadingA11y: 'ફોકસ સાઉન્ડ ડાઉનલોડ થાય છે. સાઉન્ડની યાદી ખોલે છે',
    chooseA11y: 'સેશન દરમિયાન વગાડવા ફોકસ સાઉન્ડ પસંદ કરો',
    playA11y: '{{sound}} વગાડો',
    pauseA11y: '{{sound}} થોભાવો',
    changeA11y: 'ફોકસ સાઉન્ડ બદલો',
  },
  sheet: {
    title: 'ફોકસ સાઉન્ડ',
    subtitle: 'સેશન ચાલે ત્યાં સુધી વાગતો શાંત અવાજ',
    downloading: 'ડાઉનલોડ થાય છે… {{percent}}%',
    downloadFailed: 'ડાઉનલોડ ન થયું. કનેક્શન તપાસો અને ફરી પ્રયાસ કરવા ટૅપ કરો.',
    withSize: '{{description}} · {{size}}',
    megabytes: '{{value}} MB',
    stop: 'સાઉન્ડ બંધ કરો',
    stopSubtitle: 'અવાજ બંધ કરો અને પસંદગી સાફ કરો',
  },
  soundGroups: {
    rainWater: 'વરસાદ અને પાણી',
    forest: 'જંગલ',
    indoors: 'ઘરની અંદર',
    meditative: 'ધ્યાન',
    noise: 'નોઈઝ અને ફ્રિક્વન્સી',
  },
  sounds: {
    rain: {
      name: 'વરસાદ',
      description: 'બગીચામાં ઝરમર વરસાદ',
    },
    stream: {
      name: 'વહેતું ઝરણું',
      description: 'પથ્થરો પરથી ખળખળ વહેતું પાણી',
    },
    ocean: {
      name: 'દરિયાનાં મોજાં',
      description: 'શાંત કિનારે ધીમાં મોજાં',
    },
    rain_window: {
      name: 'બારી પર વરસાદ',
      description: 'નજીકના કાચ પર પડતો એકધારો વરસાદ',
    },
    thunderstorm: {
      name: 'દૂરની ગર્જના',
      description: 'ધોધમાર વરસાદ, દૂર વાદળોનો ગડગડાટ',
    },
    forest: {
      name: 'જંગલનાં પક્ષીઓ',
      description: 'વૃક્ષો વચ્ચે પક્ષીઓનો કલરવ',
    },
    forest_rain: {
      name: 'જંગલમાં વરસાદ',
      description: 'રાતે પાંદડાં પર પડતો વરસાદ',
    },
    forest_creek: {
      name: 'જંગલનું ઝરણું',
      description: 'જંગલમાં નાનું ઝરણું, સાથે થોડાં પક્ષીઓ',
    },
    rainforest: {
      name: 'વર્ષાવન',
      description: 'હવાઈ ટાપુનું ધુમ્મસભર્યું પહાડી જંગલ',
    },
    night_forest: {
      name: 'રાતનું જંગલ',
      description: 'અંધારામાં વૃક્ષો નીચે બોલતાં તમરાં',
    },
    wind: {
      name: 'વૃક્ષોમાં પવન',
      description: 'મંદ પવનમાં ફરફરતાં પાંદડાં',
    },
    library: {
      name: 'શાંત લાઇબ્રેરી',
      description: 'પાનાં, પેન અને શાંતિ',
    },
    fireplace: {
      name: 'તાપણું',
      description: 'ધીમો, હૂંફાળો તડતડાટ',
    },
    cafe: {
      name: 'કૅફે',
      description: 'નાના કૅફેનો ધીમો ગણગણાટ',
    },
    train: {
      name: 'ટ્રેનની મુસાફરી',
      description: 'ચાલતી ટ્રેનનો એકધારો લય',
    },
    singing_bowl: {
      name: 'સિંગિંગ બાઉલ',
      description: 'ધ્યાન માટેનો એક લાંબો, સ્થિર સૂર',
    },
    brown_noise: {
      name: 'બ્રાઉન નોઈઝ',
      description: 'ઊંડો, હળવો ઘુઘવાટ',
    },
    pink_noise: {
      name: 'પિંક નોઈઝ',
      description: 'ઝરમર વરસાદ જેવો એકધારો સરસરાટ',
    },
    white_noise: {
      name: 'વ્હાઇટ નોઈઝ',
      description: 'વાતચીતને ઢાંકી દેતો તીણો, એકધારો સરસરાટ',
    },
    gamma_40hz: {
      name: '40 Hz ગામા',
      description: '40 Hz બાઇનોરલ બીટ · હેડફોન વાપરો',
    },
    beta_14hz: {
      name: '14 Hz બીટા',
      description: '14 Hz બાઇનોરલ બીટ · હેડફોન વાપરો',
    },
    alpha_10hz: {
      name: '10 Hz આલ્ફા',
      description: 'ધીમી 10 Hz બાઇનોરલ બીટ · હેડફોન વાપરો',
    },
    isochronic_40hz: {
      name: '40 Hz પલ્સ',
      description: 'સેકન્ડમાં 40 વાર ધબકતો હળવો 400 Hz ટોન · સ્પીકર પર પણ ચાલે છે',
    },
  },
} as const;
